/*
 * Reports a failed action by class name and reason, with "NULL" for a missing action; ToString
 * returns only that message, without a stack trace.
 */
namespace ZarnGame;

/// <summary>Thrown when an input action can't be executed.</summary>
public class PIAExecuteException(PlayerInputActionBase? pia, string reason) : Exception
{
    public readonly string cmdType = pia?.GetType().FullName ?? "NULL";
    public readonly string reason = reason;

    public override string Message => $"PIAExecuteException at cmd={cmdType},reason={reason}";

    public override string ToString() => Message;
}
