using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Converts between matrices and angles in degrees about z, then x, then y.</summary>
static class EulerAngles
{
    const float RadiansPerDegree = MathF.PI / 180;

    public static Matrix4x4 ToMatrix(Vector3 degrees)
    {
        var angles = degrees * RadiansPerDegree;
        return Matrix4x4.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);
    }

    /// <summary>Scale and angles of a matrix.</summary>
    /// <param name="fallback">Returned unchanged if an axis has no length.</param>
    public static (Vector3 Scale, Vector3 Degrees) Decompose(Matrix4x4 matrix, Vector3 fallback)
    {
        var x = new Vector3(matrix.M11, matrix.M12, matrix.M13);
        var y = new Vector3(matrix.M21, matrix.M22, matrix.M23);
        var z = new Vector3(matrix.M31, matrix.M32, matrix.M33);
        var lengths = new Vector3(x.Length(), y.Length(), z.Length());
        if (lengths.X * lengths.Y * lengths.Z == 0)
            return (lengths, fallback);

        // Treats a mirrored picture as one with a negative width. Otherwise it would come out rotated.
        if (Vector3.Dot(Vector3.Cross(x, y), z) < 0)
            lengths.X = -lengths.X;
        (x, y, z) = (x / lengths.X, y / lengths.Y, z / lengths.Z);

        var isVertical = Math.Abs(z.Y) > 0.99999f;
        var angles = isVertical
            ? new Vector3(MathF.Asin(Math.Clamp(-z.Y, -1, 1)), MathF.Atan2(-x.Z, x.X), 0)
            : new Vector3(MathF.Asin(Math.Clamp(-z.Y, -1, 1)), MathF.Atan2(z.X, z.Z), MathF.Atan2(x.Y, y.Y));
        return (lengths, angles / RadiansPerDegree);
    }
}
