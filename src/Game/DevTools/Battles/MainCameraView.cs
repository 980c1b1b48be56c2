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
        mainCamera = CameraUtil.World.GetAllInChildren<Camera>().First();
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
        var direction = vcList[selViewPoint].targetPos - mainCamera.Eye.LocalPosition;
        var (pitch, yaw) = (MathF.Atan2(-direction.Y, new Vector2(direction.X, direction.Z).Length()), MathF.Atan2(direction.X, direction.Z));
        mainCamera.Eye.Rotation = new(float.RadiansToDegrees(pitch), float.RadiansToDegrees(yaw), 0);
    }
}

sealed record ViewCameraInfo(Vector3 cameraPos, Vector3 targetPos);
