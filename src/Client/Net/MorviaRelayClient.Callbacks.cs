namespace ZarnGame.Client;

/// <summary>Callbacks by message class. They run on the decode thread, before the controller's handlers; screens use handlers instead.</summary>
public partial class MorviaRelayClient
{
    private readonly List<Registration> callbacks = [];

    /// <param name="cannotDestroy">No way of unregistering removes it.</param>
    public void registerCallback<T>(Action<T> callback, bool cannotDestroy = false) where T : OperationBase
    {
        lock (callbacks)
        {
            if (!callbacks.Exists(known => known.Callback.Equals(callback) && known.IsKept == cannotDestroy))
                callbacks.Add(new Registration(typeof(T), callback, message => callback((T)message), cannotDestroy));
        }
    }

    /// <param name="callback"><c>null</c> removes all callbacks for <typeparamref name="T"/>.</param>
    public void unregisterCallback<T>(Action<T>? callback = null) where T : OperationBase =>
        Unregister(known => known.Message == typeof(T) && (callback == null || known.Callback.Equals(callback)));

    public void unregisterAllCallback() => Unregister(static _ => true);

    private void Unregister(Func<Registration, bool> matches)
    {
        lock (callbacks) callbacks.RemoveAll(known => !known.IsKept && matches(known));
    }

    private void RunCallbacks(OperationBase message)
    {
        List<Registration> due;
        lock (callbacks) due = callbacks.FindAll(known => known.Message == message.GetType());
        foreach (var registration in due.OrderBy(static known => known.IsKept)) registration.Run(message);
    }

    private sealed record Registration(Type Message, Delegate Callback, Action<OperationBase> Run, bool IsKept);
}
