namespace ZarnGame;

/// <summary>Base of a plain class with one instance for the whole run, made on first use.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static readonly Lazy<T> Shared = new(static () => new T());

    public static T Instance => Shared.Value;
}
