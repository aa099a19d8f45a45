namespace ZarnGame;

// From the scene's template to the first action.
public partial class ClientBattleControllerBase
{
    /// <summary>Each action is shown by the handler of its exact class.</summary>
    public override void InitHandler()
    {
        handlerTable = new(HandlerCatalog.Make(typeof(ClientDAHandlerBase<>)));
    }

    /// <summary>Lets the handlers of a family show their actions instead of the usual ones.</summary>
    protected void UseHandlers(Type family)
    {
        foreach (var (action, handler) in HandlerCatalog.Make(family)) handlerTable[action] = handler;
    }
}
