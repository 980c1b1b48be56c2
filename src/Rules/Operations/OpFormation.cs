namespace QaGameLib.BattleCore;

public sealed class OpFormation : OpBase
{
    public int uid; // the unit that calls the formation
    public int fid; // Formation id
    public int fpid; // id of the complete placement

    public OpFormation() : base(OP_TYPE.FORMATION)
    {
    }

    public OpFormation(int uid, int fid, int fpid) : this()
    {
        this.uid = uid;
        this.fid = fid;
        this.fpid = fpid;
    }

    public override bool Excute()
    {
        if (data.FindCard(uid) is not { } unit || !CanCommand(unit))
            return false;
        var player = data.currentPlayer;
        if (!player.ActiveFormations().Any(placement => placement.uid == uid && placement.fid == fid && placement.id == fpid))
            return false;
        player.formationCnt--;
        unit.Formation(unit.formations.First(formation => formation.sdata.ID == fid && formation.level == unit.formationLevel), fpid);
        unit.formationLevel++;
        player.useFormation++;
        return true;
    }
}
