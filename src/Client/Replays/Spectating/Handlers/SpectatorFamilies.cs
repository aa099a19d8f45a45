/*
 * Splits the shared sequences into two families, which a controller chooses by open generic type.
 */
namespace ZarnGame.Client;

[HandlerFamily]
public abstract class ClientDAHandlerBase_Replay<T> : SpectatorDAHandlerBase<T> where T : DisplayActionBase;

[HandlerFamily]
public abstract class ClientDAHandlerBase_Inspect<T> : SpectatorDAHandlerBase<T> where T : DisplayActionBase;
