namespace ZarnGame;

/// <summary>Thrown when a display action's data doesn't fit the model.</summary>
public class DAExecuteExcetion(DisplayActionBase? da, string reason) : Exception
{
    public readonly string cmdType = da?.GetType().FullName ?? "NULL";
    public readonly string reason = reason;

    public override string Message => $"DAExecuteExcetion at cmd={cmdType},reason={reason}";

    public override string ToString() => Message;
}
