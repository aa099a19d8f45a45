namespace ZarnGame.Battle;

/// <summary>Thrown when a handler can't find an object on the stage.</summary>
public class BattleDisplayException(IDAHandlerBase? handler, string reason = "") : Exception
{
    public readonly string handlerType = handler?.GetType().Name ?? "NULL";
    public readonly string reason = reason;

    public override string Message => $"BattleDisplayException: type={handlerType}, reason={reason}";
}
