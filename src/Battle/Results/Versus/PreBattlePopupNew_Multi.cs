using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The versus screen of battles that don't have exactly two players.</summary>
public class PreBattlePopupNew_Multi : PreBattlePopupBase
{
    [Part] public RectTransform uiLightBall = null!;
    [Part] public Text txtArenaName = null!;
    [Part] public Text txtArenaRank = null!;

    /// <summary>By player index.</summary>
    [Part] public List<PreBattlePopupSinglePlayer_Multi> playerUI = [];

    /// <summary>The share of each player's life that is shown; driven by the animation.</summary>
    public float GoldRatioForAnimation;

    public override void SetArena(ClientBattleControllerBase controller) => SetArena(controller.battleSetting);

    public void SetArena(BattleSetting setting)
    {
        txtArenaRank.Content = setting.Title;
        txtArenaName.Content = setting.BoardName;
        foreach (var panel in playerUI) panel.Object.Active = false;
    }

    public override void InitPlayerData(BattleCharacter character, bool isSelf, bool isFirst)
    {
        // Of a battle that is only watched, the first seat counts as this side.
        var isYou = isSelf && ClientBattleControllerBase.Instance is not { IsSpectated: true };
        if (playerUI.ElementAtOrDefault(character.playerBaseData.playerIndex) is { } panel) panel.InitPlayerData(character.playerBaseData, isYou);
    }

    /// <summary>Clip event: the panels leave and uncover the board.</summary>
    public void Uncover()
    {
        ShowBackdrops(false);
        AudioManager.Instance.PlaySound("PreBattleFinish");
    }

    /// <summary>Where the light ball lands on a player's panel, in the popup's coordinates.</summary>
    public bool GetLightBallPosition(int playerIndex, out Vector2 position)
    {
        position = default;
        if (playerUI.ElementAtOrDefault(playerIndex) is not { } panel) return false;
        position = Transform.InverseTransformPoint(panel.lightAnchor.Position).AsVector2();
        return true;
    }

    public bool SetUILightBallPosition(int playerIndex)
    {
        if (!GetLightBallPosition(playerIndex, out var position)) return false;
        uiLightBall.AnchoredPosition = position;
        return true;
    }

    protected override void OnLateFrame()
    {
        if (!IsShow) return;
        foreach (var panel in playerUI) panel.ShowLife(GoldRatioForAnimation);
    }
}
