using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Morvesk.Desktop;

/// <summary>Where a picture lies in its texture, in shares.</summary>
readonly record struct Spot(Texture2D Texture, Vector2 Corner, Vector2 Size);
