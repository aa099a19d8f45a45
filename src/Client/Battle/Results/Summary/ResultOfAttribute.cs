namespace ZarnGame.Client;

/// <summary>Marks the result popup of game modes. Modes that no popup claims get <see cref="BattleResultPopup"/>.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ResultOfAttribute(params EGameMode[] modes) : Attribute
{
    public IReadOnlyList<EGameMode> Modes => modes;
}
