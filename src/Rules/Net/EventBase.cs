namespace Morvia.Core.Relay.Operations;

/// <summary>A message that the server sends unasked.</summary>
public abstract class EventBase : OperationBase;
