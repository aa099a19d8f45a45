/*
 * Names the type of the handler that failed, or "NULL" if the search was made without one, and the
 * reason.
 */
namespace ZarnGame;

/// <summary>A handler misses something on the stage.</summary>
public class BattleDisplayException(IDAHandlerBase? handler, string reason = "") : Exception
{
    public readonly string handlerType = handler?.GetType().Name ?? "NULL";
    public readonly string reason = reason;

    public override string Message => $"BattleDisplayException: type={handlerType}, reason={reason}";
}
