namespace Morvesk;

partial class SceneHomeMulti
{
    readonly Node rankNode;
    readonly Text rankText;
    readonly Image rankImage;

    public SceneHomeMulti(Node node) : base(node, "Versus", top: 84)
    {
        rankNode = Head!.Place(420, 84, "Rank");
        var rank = rankNode.Board().Row(gap: 12);
        rankImage = rank.Picture(60, 60);
        rankText = rank.Heading();

        const float height = 170;
        Tile("Button_Rankmatch", "rank", "ranking", "Ranked battle", "From Soldier to Master of War", RankedBattle, height);
        Tile("Button_Playermatch", "players", "multiplayer", "Player battle", "Anyone around, or else the computer", PlayerBattle, height);
        Tile("Button_Roommatch", "room", "friends", "Room battle", "Meet a friend by number", RoomBattle, height);
        Tile("Button_Freebattle", "free", "infantry", "Free battle", "Practise against the computer", FreeBattle, height);
    }
}
