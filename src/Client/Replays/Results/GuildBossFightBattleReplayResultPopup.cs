using Engine;

namespace ZarnGame.Client;

/// <summary>Closes the replay of a union's boss fight, with the ingredients that it has brought.</summary>
public class GuildBossFightBattleReplayResultPopup : ReplayResultPopup
{
    [Part] public BattleRewardPre_ShopIngredient battleRewardPre_ShopIngredient = null!;

    [NotCopied] private readonly List<BattleRewardPre_ShopIngredient> tiles = [];

    protected override void ShowModeResult(ReplaySource played, BattleModel? finalModel) =>
        tiles.Fill(battleRewardPre_ShopIngredient, finalModel is null ? [] : IngredientGain.In(finalModel), static (tile, gain) => tile.SetData(gain));
}
