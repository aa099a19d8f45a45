using Engine;

namespace ZarnGame.Battle;

/// <summary>Offers all players of the battle; those who can't be meant are grey.</summary>
public class PlayerSelectPanel : UIPopupBase
{
    [Part] public BattlePlayerSelectOption playerOptionPrefab = null!;
    [Part] public Transform optionTransform = null!;
    private Action<int>? Del_SelectPlayer;
    [NotCopied] private readonly Dictionary<int, BattlePlayerSelectOption> allPlayerOptions = [];

    public override bool isImportantDurringBattle => true;

    /// <summary>Once for each battle.</summary>
    public void InitPlayersData(IReadOnlyList<PlayerBase> players) =>
        PlayerOptions.Make(players, playerOptionPrefab, optionTransform, allPlayerOptions, static (option, player) => option.Init(player));

    /// <param name="choose">Receives the player's index, or -1.</param>
    /// <param name="errors">The players who can't be chosen, with the reason.</param>
    public void SetData(
        IReadOnlyList<PlayerBase> candidates, PlayerBase asking, Action<int>? choose, IReadOnlyDictionary<int, BattlePlayerSelectOption.ErrorCode>? errors)
    {
        Del_SelectPlayer = choose;
        foreach (var (index, option) in allPlayerOptions)
        {
            if (candidates.All(player => player.playerIndex != index))
            {
                option.DisablePlayer();
                continue;
            }
            option.SetData(index == asking.playerIndex, OnClick_SelectPlayer);
            if (errors is not null && errors.TryGetValue(index, out var error)) option.SetErrorText(error);
        }
    }

    public void OnClick_SelectPlayer(int playerIndex) => Del_SelectPlayer?.Invoke(playerIndex);

    public override void OnPress_SmartphonePrev()
    {
        OnClick_SelectPlayer(-1);
        base.OnPress_SmartphonePrev();
    }
}
