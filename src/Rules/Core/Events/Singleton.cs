namespace ZarnGame;

/// <summary>Base of a plain class with one instance in each <see cref="GameContext"/>, created on first use.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    public static T Instance => GameContext.Current.Get<T>();
}
