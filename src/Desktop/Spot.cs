using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Morvesk.Desktop;

/// <summary>Where a picture lies in its texture, in shares.</summary>
/// <param name="IsSolid">Whether nothing shines through it. Only pictures with a texture of their own are asked.</param>
readonly record struct Spot(Texture2D Texture, Vector2 Corner, Vector2 Size, bool IsSolid = false);
