namespace staticdata;

/// <summary>A board layout.</summary>
public sealed class GameBoardSize : IStaticData
{
    public int ID;
    public GameBoardSize_leader leader = new(); // start cell of the leader of the side at the high rows; the other side is mirrored
    public int[] obj = []; // BoardObject id of each cell, row by row
    public int[] pp = []; // bonus points for a front line in that row
    public int size_x;
    public int size_y;
    public GameBoardSize_sub[] sub = []; // start cells of the sub-leaders; x or y 0 = unused entry
}

public sealed class GameBoardSize_leader : GridPoint;

public sealed class GameBoardSize_sub : GridPoint;
