namespace ZarnGame.Client;

/// <summary>Marks the handlers that replace the usual ones in a <see cref="FirstTutorialBattleController"/>.</summary>
[HandlerFamily]
public abstract class ClientDAHandlerBase_FistTutorial<T> : ClientDAHandlerBase<T> where T : DisplayActionBase;
