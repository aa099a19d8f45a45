namespace ZarnGame.Client;

/// <summary>A screen that must not be interrupted: the connection's lobby actions wait while it is open.</summary>
public interface IHoldsActions
{
    bool HoldsActions { get; }
}
