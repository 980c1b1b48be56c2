using staticdata;

namespace Morvesk;

public interface ILoadGameResources
{
    Task LoadStateIcon(AbilityContents state);
}
