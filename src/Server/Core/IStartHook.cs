namespace ZarnGame.Server;

public interface IStartHook
{
    /// <summary>Runs in a transaction of its own at every start, before the first request.</summary>
    void OnStart();
}
