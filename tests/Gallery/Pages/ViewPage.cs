namespace Morvesk.Gallery;

/// <summary>A field seen by a camera. Its cells can be tapped, and what stands on it hides what is farther away.</summary>
static class ViewPage
{
    public static void Build(Node page) => _ = new Field(new Node("Field", page).Fill());

    sealed class Field(Node node) : Visual(node), IClick
    {
        const int Columns = 5, Rows = 6;
        const float Cell = 2;

        // Left-handed: x to the right, y up, z away from the player.
        static readonly Matrix4x4 Camera = Matrix4x4.CreateLookAtLeftHanded(new(0, 23, -18), new(0, 0, -0.5f), Vector3.UnitY);
        static readonly Matrix4x4 Ground = Matrix4x4.CreateRotationX(MathF.PI / 2);

        (int Column, int Row)? chosen;

        Matrix4x4 Projection => Camera * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(float.DegreesToRadians(40), Window.X / Window.Y, 1, 100);

        Vector2 Window => Stage.Surround.Size;

        protected override void Draw(DrawList list)
        {
            list.View = list.Add(new(Projection, HasDepth: true));
            for (var row = 0; row < Rows; row++)
            {
                for (var column = 0; column < Columns; column++)
                {
                    var middle = MiddleOf(column, row);
                    list.Transform = Ground * Matrix4x4.CreateTranslation(middle);
                    list.Quad(null, new(-0.95f, -0.95f, 1.9f, 1.9f), default, Color.Hex(chosen == (column, row) ? 0xE0B050 : 0x3A5A50));
                    if ((column + row) % 3 != 0)
                        continue;
                    list.Transform = Matrix4x4.CreateTranslation(middle);
                    list.Quad(null, new(-0.4f, 0, 0.8f, 1.8f), default, Color.Hex(row < Rows / 2 ? 0xC8321F : 0x2F5D8A));
                }
            }
        }

        public void OnClick(Pointer pointer) => chosen = CellAt(pointer.Point);

        static Vector3 MiddleOf(int column, int row) => new((column - (Columns - 1) / 2f) * Cell, 0, (row - (Rows - 1) / 2f) * Cell);

        (int, int)? CellAt(Vector2 point)
        {
            Matrix4x4.Invert(Projection, out var back);
            var seen = point / Window * 2;
            var (near, far) = (Unproject(0), Unproject(1));
            var ground = Vector3.Lerp(near, far, near.Y / (near.Y - far.Y));
            var (column, row) = ((int)MathF.Round(ground.X / Cell + (Columns - 1) / 2f), (int)MathF.Round(ground.Z / Cell + (Rows - 1) / 2f));
            return column is >= 0 and < Columns && row is >= 0 and < Rows ? (column, row) : null;

            Vector3 Unproject(float depth)
            {
                var place = Vector4.Transform(new Vector4(seen, depth, 1), back);
                return new Vector3(place.X, place.Y, place.Z) / place.W;
            }
        }
    }
}
