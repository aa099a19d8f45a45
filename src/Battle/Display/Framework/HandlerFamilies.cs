namespace ZarnGame.Battle;

// Handlers of battles that show some actions in their own way. Only the controllers that ask for a family use it.

[HandlerFamily]
public abstract class ClientDAHandlerBase_Demo<T> : ClientDAHandlerBase<T> where T : DisplayActionBase;

[HandlerFamily]
public abstract class ClientDAHandlerBase_Campaign<T> : ClientDAHandlerBase<T> where T : DisplayActionBase;

[HandlerFamily]
public abstract class ClientDAHandlerBase_SpecialEffect<T> : ClientDAHandlerBase<T> where T : DisplayActionBase;

[HandlerFamily]
public abstract class ClientDAHandlerBase_RewardMap<T> : ClientDAHandlerBase<T> where T : DisplayActionBase;
