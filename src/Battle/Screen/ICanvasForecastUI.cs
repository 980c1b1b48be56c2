namespace Morvesk;

public interface ICanvasForecastUI
{
    void SetActive(bool on);
}
