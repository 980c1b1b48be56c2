using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Morvesk.Desktop;

/// <summary>Where a picture lies in its texture, as fractions of the texture's size.</summary>
/// <param name="IsOpaque">Whether it is opaque everywhere. Only known for pictures with a texture of their own.</param>
readonly record struct TextureRegion(Texture2D Texture, Vector2 Corner, Vector2 Size, bool IsOpaque = false);
