using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>What the popups that let a player be chosen have in common.</summary>
internal static class PlayerOptions
{
    /// <summary>Replaces the options with one per player, the local player first.</summary>
    public static void Make<T>(IReadOnlyList<PlayerBase> players, T pattern, Transform parent, Dictionary<int, T> options, Action<T, PlayerBase> fill)
        where T : Component
    {
        foreach (var old in options.Values) EngineObject.Destroy(old.Object);
        options.Clear();
        foreach (var player in players)
        {
            var option = options[player.playerIndex] = SceneObject.Instantiate(pattern, parent);
            option.Object.Name = player.info.playerAccountName;
            option.Object.Active = true;
            fill(option, player);
            if (IsSelf(player)) option.Transform.SetAsFirstSibling();
        }
    }

    public static bool IsSelf(PlayerBase player) => ClientBattleControllerBase.Instance?.GetSelfPlayerBase()?.playerIndex == player.playerIndex;

    public static SKColor ColorOf(PlayerBase player, bool isAlly) =>
        ClientBattleControllerBase.Instance is { } battle ? battle.Get_PlayerColor(player, isAlly)
        : isAlly ? BattleDisplayUtilities.BATTLE_INFO_ALLY_COLOR : BattleDisplayUtilities.BATTLE_INFO_RIVAL_COLOR;

    /// <summary>The first selectable player, preferring the local one.</summary>
    /// <returns>-1 if there is none.</returns>
    public static int FirstChoice(IReadOnlyList<PlayerBase> candidates, IReadOnlyDictionary<int, BattlePlayerSelectOption.ErrorCode>? errors)
    {
        var free = candidates.Where(player => errors?.ContainsKey(player.playerIndex) != true).ToList();
        return (free.Find(IsSelf) ?? free.FirstOrDefault())?.playerIndex ?? -1;
    }
}
