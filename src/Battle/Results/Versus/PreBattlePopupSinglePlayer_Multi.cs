/*
 * Fills one player's banner and leaves it transparent, with no life shown. The caller then raises
 * the canvas group's alpha and calls ShowLife with growing ratios, which needs the life stored by
 * InitPlayerData.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>One player's banner in <see cref="PreBattlePopupNew_Multi"/>.</summary>
[NeedsRect]
public class PreBattlePopupSinglePlayer_Multi : Component
{
    [Part] public CanvasGroup wholeCanvasGroup = null!;
    [Part] public Image imgCharacter = null!;
    [Part] public Text txtSequence = null!;
    [Part] public Text txtPlayerName = null!;
    [Part] public Text txtPlayerLife = null!;
    [Part] public SceneObject objYou = null!;
    [Part] public Transform lightAnchor = null!;
    /// <summary>
    /// Full life, which ShowLife scales. The cast drops the fraction, so 15 at a ratio of 0.5 shows
    /// 7, and only a ratio of 1 shows it all.
    /// </summary>
    [NotCopied] private int maxLife;

    public void InitPlayerData(PlayerBase player, bool isSelf)
    {
        var info = player.info;
        Object.Active = true;
        txtSequence.Content = $"{player.playerIndex + 1}";
        txtPlayerName.Content = Text.Escape(info.playerAccountName);
        maxLife = info.maxLife;
        ShowLife(0);
        objYou.Active = isSelf;
        wholeCanvasGroup.Alpha = 0;
        imgCharacter.Sprite = StaticDataGetter.LoadUIVSCharVerson2(info.playerDeck.CharacterCardId, info.charModelID, out _);
    }

    /// <summary>Nothing until the count begins.</summary>
    public void ShowLife(float ratio) => txtPlayerLife.Content = ratio > 0 ? $"{(int)(maxLife * ratio)}" : "";
}
