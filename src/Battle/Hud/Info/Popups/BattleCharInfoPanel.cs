/*
 * Fills the whole panel from one PlayerBase in a single SetData call: account and rating, the two
 * attributes, card growth, skills and blessing. The child components format their own values, and
 * the skill methods live in the other half of this partial class. The running battle decides
 * whether the rating shows and which side's colour the name gets.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A player's character: its strength, its skills and the active skill's cooldown.</summary>
public partial class BattleCharInfoPanel : UIPanelBase
{
    [Part] public Image roleIconImage = null!;
    [Part] public Text nameText = null!;
    [Part] public SceneObject eloPanel = null!;
    [Part] public RatingIcon ratingIcon = null!;
    [Part] public Text eloText = null!;
    [Part] public Text accountLv = null!;

    /// <summary>Life, then attack.</summary>
    [Part] public List<BattleCharInfoPanel_Attribute> attributePanels = [];
    [Part] public BattleCharInfoPanel_CardGrowth cardGrowth = null!;
    public BattleCharInfoPanel_BlessArea? blessArea;

    public void SetData(PlayerBase player)
    {
        var info = player.info;
        // Without a running battle the rating panel and icon stay as they were.
        if (ClientBattleControllerBase.Instance is { } battle)
        {
            eloPanel.Active = battle.IsShowELOValue;
            ratingIcon.Show(battle.battleSetting.arenaType);
        }
        roleIconImage.Sprite = StaticDataGetter.LoadRoleToken(player.characterCard.cardId, info.charModelID);
        // Escaped so that markup characters in an account name appear as plain text.
        nameText.Content = Text.Escape(info.playerAccountName);
        nameText.Color = ColorOf(player);
        eloText.Content = $"{info.elo}";
        accountLv.Content = $"{info.playerAccountLevel}";
        // The positions are fixed, so the list needs at least two entries, life first.
        attributePanels[0].SetData("Life", info.maxLife);
        attributePanels[1].SetData("AttackIncRatio", player.characterCard.charCardLevel?.AttackIncRatio ?? 0);
        cardGrowth.SetData(player);
        ShowActiveSkill(player);
        ShowPassiveSkill(player);
        ExplainWords();
        // SetData returns false for a player without a blessing, which hides the area.
        if (blessArea != null) blessArea.Object.Active = blessArea.SetData(player.bless);
    }

    /// <summary>Sides have their colours; where more than two play, each player has one.</summary>
    private static SKColor ColorOf(PlayerBase player)
    {
        // When the viewer's side is always on the left, only the viewer's own seat counts as own,
        // and a player without a seat doesn't. Otherwise, and without a battle, parity decides: a
        // belongRace of 2 is own, 1 is not.
        var isOwn = ClientBattleControllerBase.Instance is { UseSelfAsLeftSideUI: true } battle
            ? battle.playerInputs.TryGetValue(player.playerIndex, out var seat) && seat.isSelf
            : player.info.belongRace % 2 == 0;
        return PlayerOptions.ColorOf(player, isOwn);
    }
}
