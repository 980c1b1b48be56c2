namespace Morvesk;

partial class SceneHomeMulti
{
    readonly Node rankNode;
    readonly Text rankText;
    readonly Image rankImage;

    public SceneHomeMulti(Node node) : base(node, "Versus", top: 84)
    {
        rankNode = Header!.Box(420, 84, "Rank");
        var rank = rankNode.Board().Row(gap: 12);
        rankImage = rank.Picture(60, 60);
        rankText = rank.Heading();

        const float height = 170;
        AddTile("Button_Rankmatch", "rank", "ranking", "Ranked battle", "From Soldier to Master of War", ChooseRankedBattle, height);
        AddTile("Button_Playermatch", "players", "multiplayer", "Player battle", "Anyone around, or else the computer", ChoosePlayerBattle, height);
        AddTile("Button_Roommatch", "room", "friends", "Room battle", "Meet a friend by number", ChooseRoomBattle, height);
        AddTile("Button_Freebattle", "free", "infantry", "Free battle", "Practise against the computer", ChooseFreeBattle, height);
    }
}
