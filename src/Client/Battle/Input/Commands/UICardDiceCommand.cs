namespace ZarnGame;

/// <summary>Whose dice shall show what? And shall the card be used?</summary>
public class UICardDiceCommand : UICardConfirmCommand
{
    /// <summary>Who was chosen.</summary>
    public int? PlayerIndex;
    public int SelfPlayerIndex;

    /// <summary>The value that was chosen.</summary>
    public int? Number;
    public HashSet<int> UseableNumbers = [];

    /// <summary>In the order in which they are offered.</summary>
    public List<PlayerBase> AvaliblePlayers { get; } = [];

    public override bool IsCommandFine => PlayerIndex is not null && Number is not null && IsConfirm;

    /// <summary>The caster has chosen himself.</summary>
    public bool IsSelf => PlayerIndex == SelfPlayerIndex;

    public static new UICardDiceCommand Create() => new();
}
