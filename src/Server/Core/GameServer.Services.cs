/*
 * Creates the services and finds them by class or by role. CreateServices runs in the GameServer
 * constructor and fixes the set and its order. All keeps its first answer for each role, so a
 * service added later would be missed.
 */
namespace ZarnGame.Server;

public sealed partial class GameServer
{
    private readonly Dictionary<Type, ServerService> services = [];
    private readonly Dictionary<Type, object> servicesByRole = [];
    private List<ServerService> ordered = [];

    public T Get<T>() where T : ServerService => (T)services[typeof(T)];

    /// <summary>The services that derive from or implement <typeparamref name="T"/>, in a defined order. A feature offers a hook by calling this.</summary>
    public IReadOnlyList<T> All<T>()
    {
        if (!servicesByRole.TryGetValue(typeof(T), out object? found)) servicesByRole[typeof(T)] = found = ordered.OfType<T>().ToArray();
        return (T[])found;
    }

    private void CreateServices()
    {
        var extra = Options.ExtraServices.Select(static type => (ServerService)Activator.CreateInstance(type, nonPublic: true)!);
        foreach (var service in typeof(GameServer).Assembly.Instances<ServerService>().Concat(extra))
        {
            service.Server = this;
            // The key is the concrete class, so Get with an abstract base class throws.
            services[service.GetType()] = service;
        }
        // Ordinal names break ties the same way under every culture.
        ordered = [.. services.Values.OrderBy(static service => service.Order).ThenBy(static service => service.GetType().FullName, StringComparer.Ordinal)];
    }
}
