using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The camera. A double tap beside the board changes the view, the wheel zooms.</summary>
sealed class CameraUtil : BattlePart, ICameraUtil
{
    const float FOV = 40, MinFOV = 35, MaxFOV = 50;

    /// <summary>How much wider the cells of a deep board may get, so that it isn't narrow.</summary>
    const float MaxStretch = 1.25f;

    /// <summary>How far the camera moves towards a fight.</summary>
    const float FollowFactor = 0.12f;

    const float LookSeconds = 0.17f;

    const double DoubleTapSeconds = 0.2;

    /// <summary>The area of the board on the canvas, between the hand and the heads of the last row.</summary>
    static readonly Rect BoardArea = new(-316, -262, 632, 560);

    static readonly View[] Views =
    [
        new(new(0, 34.15f, -8.75f), 77, 0.05f),
        new(new(0, 30, -13), 69.8f, 0.2f),
        new(new(0, 26, -18.6f), 58, 0.14f),
        new(new(0, 22, -23), 45, 0.06f),
        new(new(0, 18, -25), 38, 0),
    ];

    readonly Camera camera;
    Tween? viewTween;
    Rect board;
    int viewIndex;
    double lastTap = double.NegativeInfinity, previousPause;

    public CameraUtil(Node node) : base(node)
    {
        Stage.Register<ICameraUtil>(this);
        Stage.Register(this);
        World = new Node("World", node);
        camera = new Camera(World) { FieldOfView = FOV };
        Take(Views[0]);
        _ = new Wheel(node.Parent!, this);
    }

    /// <summary>The parent of everything that has a position in the world.</summary>
    public Node World { get; }

    /// <summary>Converts a point of the world to the canvas, relative to its middle.</summary>
    public Vector2 Get3DTo2DPoint(Vector3 point) => camera.ToCanvas(point);

    /// <summary>The point of the ground seen at a point of the canvas; null where only the sky is seen.</summary>
    public Vector3? FindGroundPoint(Vector2 point) => camera.ToWorld(point);

    /// <summary>Length of a world unit on the canvas, at this point.</summary>
    public float GetScale(Vector3 point) =>
        Vector2.Distance(camera.ToCanvas(point), camera.ToCanvas(point + Vector3.UnitX)) / MathF.Sqrt(camera.GroundStretchX);

    /// <param name="ground">The board with its frame, in x and z of the world.</param>
    public void ResetView(Rect ground)
    {
        board = ground;
        viewIndex = 0;
        camera.FieldOfView = FOV;
        Take(Views[0]);
        camera.Fit(board, BoardArea, MaxStretch);
    }

    /// <summary>Handles a tap beside the board. Two quick taps change the view; a third one does not change it again.</summary>
    public void ChangeViewIfSecondTap()
    {
        var now = Stage.Clock.RealNow;
        var pause = now - lastTap;
        if (previousPause > DoubleTapSeconds && pause <= DoubleTapSeconds)
            ChangeView();
        (lastTap, previousPause) = (now, pause);
    }

    public void ChangeView()
    {
        if (GameManager.IsTutorial())
            return;
        viewIndex = (viewIndex + 1) % Views.Length;
        var (from, to) = (GetCurrentShot(), Target(Views[viewIndex]));
        viewTween?.Kill();
        viewTween = this.Tween(0, 1, viewIndex == 0 ? 0.8f : 0.5f, fraction => Show(Shot.Lerp(from, to, fraction)));
    }

    /// <param name="steps">The number of wheel notches.</param>
    public void Zoom(float steps)
    {
        if (!GameManager.IsTutorial())
            camera.FieldOfView = Math.Clamp(camera.FieldOfView - steps, MinFOV, MaxFOV);
    }

    public void LookAtMove(Position cell)
    {
        var target = BattleField.GetBattleFiledPosition(cell);
        var home = Views[viewIndex].Position;
        _ = camera.Eye.MoveLocal(home + (target with { Y = 0 }) * FollowFactor, LookSeconds);
    }

    public void ResetCamera() => camera.Eye.MoveLocal(Views[viewIndex].Position, LookSeconds);

    public void Active3DCamera(bool on) => World.Active = on;

    public void ActiveUICamera(bool on) => Layers.Panels.Active = on;

    public void Shake(float strength) => World.Shake(strength * GetScale(default) / 2, 0.1f);

    Shot GetCurrentShot() => new(camera.Eye.LocalPosition, camera.Eye.Rotation.X, camera.PictureTilt, camera.Zoom, camera.GroundStretchX, camera.Shift);

    /// <summary>The camera for a view, with the board as large as possible.</summary>
    Shot Target(View view)
    {
        var (now, field) = (GetCurrentShot(), camera.FieldOfView);
        Take(view);
        camera.FieldOfView = FOV;
        camera.Fit(board, BoardArea, MaxStretch);
        var target = GetCurrentShot();
        camera.FieldOfView = field;
        Show(now);
        return target;
    }

    void Take(View view) =>
        (camera.Eye.LocalPosition, camera.Eye.Rotation, camera.PictureTilt) = (view.Position, new(view.Pitch, 0, 0), view.Tilt);

    void Show(Shot shot)
    {
        Take(new(shot.Position, shot.Pitch, shot.Tilt));
        (camera.Zoom, camera.GroundStretchX, camera.Shift) = (shot.Zoom, shot.Stretch, shot.Shift);
    }

    /// <summary>Zooms with the wheel wherever nothing else scrolls.</summary>
    sealed class Wheel(Node scene, CameraUtil camera) : Component(scene), IWheelHandler
    {
        public void OnWheel(Pointer pointer) => camera.Zoom(pointer.Wheel);
    }

    sealed record View(Vector3 Position, float Pitch, float Tilt);

    readonly record struct Shot(Vector3 Position, float Pitch, float Tilt, float Zoom, float Stretch, Vector2 Shift)
    {
        public static Shot Lerp(Shot from, Shot to, float fraction) => new(
            Vector3.Lerp(from.Position, to.Position, fraction), float.Lerp(from.Pitch, to.Pitch, fraction), float.Lerp(from.Tilt, to.Tilt, fraction),
            float.Lerp(from.Zoom, to.Zoom, fraction), float.Lerp(from.Stretch, to.Stretch, fraction),
            Vector2.Lerp(from.Shift, to.Shift, fraction));
    }
}
