using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The camera. A double tap beside the board changes the view, the wheel zooms.</summary>
sealed class CameraUtil : BattlePart, ICameraUtil
{
    const float FOV = 40, MinFOV = 35, MaxFOV = 50;

    /// <summary>How much wider the cells of a deep board may get, so that it isn't narrow.</summary>
    const float Stretch = 1.25f;

    /// <summary>How far the camera moves towards a fight.</summary>
    const float Interest = 0.12f;

    const float SecondsToLook = 0.17f;

    const double DoubleTap = 0.2;

    /// <summary>The area of the board on the canvas, between the hand and the heads of the last row.</summary>
    static readonly Rect Place = new(-316, -262, 632, 560);

    static readonly View[] Views =
    [
        new(new(0, 34.15f, -8.75f), 77, 0.05f),
        new(new(0, 30, -13), 69.8f, 0.2f),
        new(new(0, 26, -18.6f), 58, 0.14f),
        new(new(0, 22, -23), 45, 0.06f),
        new(new(0, 18, -25), 38, 0),
    ];

    readonly Camera camera;
    Tween? turning;
    Rect board;
    int cameraSetting;
    double lastTap = double.NegativeInfinity, pauseBefore;

    public CameraUtil(Node node) : base(node)
    {
        Stage.Put<ICameraUtil>(this);
        Stage.Put(this);
        World = new Node("World", node);
        camera = new Camera(World) { FieldOfView = FOV };
        Take(Views[0]);
        _ = new Wheel(node.Parent!, this);
    }

    /// <summary>The parent of everything that has a position in the world.</summary>
    public Node World { get; }

    /// <summary>Converts a point of the world to the canvas, relative to its middle.</summary>
    public Vector2 Get3DTo2DPoint(Vector3 point) => camera.ToCanvas(point);

    /// <summary>The point of the ground seen at a point of the canvas.</summary>
    public Vector3? GetGroundPoint(Vector2 point) => camera.ToWorld(point);

    /// <summary>Length of a world unit on the canvas, at this point.</summary>
    public float ScaleAt(Vector3 point) =>
        Vector2.Distance(camera.ToCanvas(point), camera.ToCanvas(point + Vector3.UnitX)) / MathF.Sqrt(camera.Stretch);

    /// <param name="ground">The board with its frame, in x and z of the world.</param>
    public void ResetView(Rect ground)
    {
        board = ground;
        cameraSetting = 0;
        camera.FieldOfView = FOV;
        Take(Views[0]);
        camera.Fit(board, Place, Stretch);
    }

    /// <summary>Handles a tap beside the board. Two quick taps change the view; a third one does not change it again.</summary>
    public void TapSky()
    {
        var now = Stage.Clock.RealNow;
        var pause = now - lastTap;
        if (pauseBefore > DoubleTap && pause <= DoubleTap)
            ChangeView();
        (lastTap, pauseBefore) = (now, pause);
    }

    public void ChangeView()
    {
        if (GameManager.IsTutorial())
            return;
        cameraSetting = (cameraSetting + 1) % Views.Length;
        var (from, to) = (Now(), Target(Views[cameraSetting]));
        turning?.Kill();
        turning = this.Tween(0, 1, cameraSetting == 0 ? 0.8f : 0.5f, share => Show(Shot.Mix(from, to, share)));
    }

    /// <param name="steps">The number of wheel notches.</param>
    public void Pinch(float steps)
    {
        if (!GameManager.IsTutorial())
            camera.FieldOfView = Math.Clamp(camera.FieldOfView - steps, MinFOV, MaxFOV);
    }

    public void LookAtMove(Position cell)
    {
        var target = BattleField.GetBattleFiledPosition(cell);
        var home = Views[cameraSetting].Place;
        _ = camera.Eye.MoveLocal(home + (target with { Y = 0 }) * Interest, SecondsToLook);
    }

    public void ResetCamera() => camera.Eye.MoveLocal(Views[cameraSetting].Place, SecondsToLook);

    public void Active3DCamera(bool on) => World.Active = on;

    public void ActiveUICamera(bool on) => Layers.Panels.Active = on;

    public void Shake(float strength) => World.Shake(strength * ScaleAt(default) / 2, 0.1f);

    Shot Now() => new(camera.Eye.LocalPosition, camera.Eye.Rotation.X, camera.Tilt, camera.Zoom, camera.Stretch, camera.Shift);

    /// <summary>The camera for a view, with the board as large as possible.</summary>
    Shot Target(View view)
    {
        var (now, field) = (Now(), camera.FieldOfView);
        Take(view);
        camera.FieldOfView = FOV;
        camera.Fit(board, Place, Stretch);
        var target = Now();
        camera.FieldOfView = field;
        Show(now);
        return target;
    }

    void Take(View view) =>
        (camera.Eye.LocalPosition, camera.Eye.Rotation, camera.Tilt) = (view.Place, new(view.Turn, 0, 0), view.Tilt);

    void Show(Shot shot)
    {
        Take(new(shot.Place, shot.Turn, shot.Tilt));
        (camera.Zoom, camera.Stretch, camera.Shift) = (shot.Zoom, shot.Stretch, shot.Shift);
    }

    /// <summary>Zooms with the wheel wherever nothing else scrolls.</summary>
    sealed class Wheel(Node scene, CameraUtil camera) : Component(scene), IWheel
    {
        public void OnWheel(Pointer pointer) => camera.Pinch(pointer.Wheel);
    }

    sealed record View(Vector3 Place, float Turn, float Tilt);

    readonly record struct Shot(Vector3 Place, float Turn, float Tilt, float Zoom, float Stretch, Vector2 Shift)
    {
        public static Shot Mix(Shot from, Shot to, float share) => new(
            Vector3.Lerp(from.Place, to.Place, share), float.Lerp(from.Turn, to.Turn, share), float.Lerp(from.Tilt, to.Tilt, share),
            float.Lerp(from.Zoom, to.Zoom, share), float.Lerp(from.Stretch, to.Stretch, share),
            Vector2.Lerp(from.Shift, to.Shift, share));
    }
}
