namespace Morvesk;

public interface IBattleSound
{
    void PlaySE(int id);

    void PlayBGM(int id);

    void PlayLeaderBGM(int leaderid);

    void StopBGM();

    void PlayVoice(int cardid, int soundid);

    void StopVoice();
}
