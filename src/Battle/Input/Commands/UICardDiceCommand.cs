namespace ZarnGame.Battle;

/// <summary>Whose dice shall show what? And shall the card be used?</summary>
public class UICardDiceCommand : UICardConfirmCommand
{
    /// <summary>The chosen player.</summary>
    public int? PlayerIndex;
    public int SelfPlayerIndex;

    /// <summary>The value that was chosen.</summary>
    public int? Number;
    public HashSet<int> UseableNumbers = [];

    /// <summary>In the order in which they are offered.</summary>
    public List<PlayerBase> AvaliblePlayers { get; } = [];

    /// <summary>An optional further question after the target has been chosen.</summary>
    public event Func<Task<bool>>? TargetAddtionalTaskEvent;

    public override bool IsCommandFine => PlayerIndex is not null && Number is not null && IsConfirm;

    /// <summary>The caster has chosen themselves.</summary>
    public bool IsSelf => PlayerIndex == SelfPlayerIndex;

    public static new UICardDiceCommand Create() => new();

    /// <returns>Whether to go on; <c>true</c> when there is no further question.</returns>
    public Task<bool> TargetAdditionalTask() => TargetAddtionalTaskEvent?.Invoke() ?? Task.FromResult(true);
}
