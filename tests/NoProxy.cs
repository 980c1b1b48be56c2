using System.Net;
using System.Runtime.CompilerServices;

namespace Morvesk;

/// <summary>Tests call servers of their own. An engineer's proxy could not reach them.</summary>
static class NoProxy
{
    [ModuleInitializer]
    internal static void Set() => HttpClient.DefaultProxy = new WebProxy();
}
