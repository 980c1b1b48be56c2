using Lib;

namespace Morvesk;

public sealed class VantleSession : BaseParam
{
    public string nsid = ""; // session of the account service
    public int transfer_flag;
    public string ad_id = $"{Guid.Empty}"; // our devices have none
    public int is_tracking;
    public string platform_id = "";
}

public sealed class RegisterUserParam : BaseParam
{
    public string name = "";
    public string platform_id = "";
}

public sealed class RegiterObjectID : BaseParam
{
    public string object_id = "";
}
