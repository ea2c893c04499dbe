using System.Reflection;
using System.Runtime.Loader;

namespace Vardeen.Support;

/// <summary>A copy of the game that no other test has touched, or is touched by.</summary>
public sealed class OwnGame : AssemblyLoadContext
{
    private OwnGame() : base("own game")
    {
    }

    /// <summary>Runs a static method of a test's class there.</summary>
    public static Task<TResult> run<TPlay, TResult>(string method, params object[] arguments)
    {
        var assembly = new OwnGame().LoadFromAssemblyName(typeof(TPlay).Assembly.GetName());
        return (Task<TResult>)assembly.GetType(typeof(TPlay).FullName!)!.GetMethod(method)!.Invoke(null, arguments)!;
    }

    protected override Assembly? Load(AssemblyName name) =>
        name.Name!.StartsWith("Vardeen.", StringComparison.Ordinal) ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
}
