using System.Numerics;

namespace Morvesk;

/// <summary>Switches between three camera positions around the board.</summary>
sealed class MainCameraView : BattlePart
{
    readonly List<ViewCameraInfo> vcList = [];
    readonly Camera mainCamera;
    int selViewPoint;

    public MainCameraView(Node node) : base(node)
    {
        mainCamera = CameraUtil.World.GetAll<Camera>().First();
        SampleViewInput();
    }

    public void SampleViewInput()
    {
        vcList.Add(new(new(0, 30, -13), default));
        vcList.Add(new(new(-8, 14, 27.7f), default));
        vcList.Add(new(new(0, 12, -30), default));
    }

    public void ChangeView()
    {
        selViewPoint = (selViewPoint + 1) % vcList.Count;
        SetViewCamera();
    }

    public void SetViewCamera()
    {
        mainCamera.Eye.LocalPosition = vcList[selViewPoint].cameraPos;
        ViewCenter();
    }

    public void ViewCenter()
    {
        var way = vcList[selViewPoint].targetPos - mainCamera.Eye.LocalPosition;
        var (down, round) = (MathF.Atan2(-way.Y, new Vector2(way.X, way.Z).Length()), MathF.Atan2(way.X, way.Z));
        mainCamera.Eye.Rotation = new(float.RadiansToDegrees(down), float.RadiansToDegrees(round), 0);
    }
}

sealed record ViewCameraInfo(Vector3 cameraPos, Vector3 targetPos);
