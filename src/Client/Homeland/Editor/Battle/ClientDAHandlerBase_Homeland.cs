namespace ZarnGame.Client;

/// <summary>Handlers that derive from this show their action in the editor's battle.</summary>
[HandlerFamily]
public abstract class ClientDAHandlerBase_Homeland<T> : ClientDAHandlerBase<T> where T : DisplayActionBase;
