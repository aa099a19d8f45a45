/*
 * Fills a full-screen panel with a hero's picture, skill name and skill text, and leaves its
 * coming and going to PassingCutInPanel. Init first calls Prepare, which resets lag, keeps the
 * callback and turns the mask on, and later sets the time that Stay waits. It must run before the
 * show animation ends, because Stay is asked then.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A hero's skill, across the whole screen.</summary>
public class UltimateCutInPanel : PassingCutInPanel
{
    private const int Many = 3;

    [Part] public Image headIcon = null!;
    [Part] public Text skillTitle = null!;
    [Part] public Text skillWord = null!;
    [Part] public Image colorMask = null!;
    public Sprite? my_colorMask;
    public Sprite? en_colorMask;

    /// <summary>By seat, where more than two play.</summary>
    public List<Sprite> list_colorMask = [];
    [NotCopied] private float showTime;

    /// <param name="hideCallBack">Called when it has gone.</param>
    public void Init(BattleCharacter caster, Action? hideCallBack, bool isMe, int totalPlayers)
    {
        Prepare(hideCallBack);
        var player = caster.playerBaseData;
        headIcon.Sprite = StaticDataGetter.LoadUIVSChar(player.characterCard.cardId, player.info.charModelID, out _);
        // With four masks, index -1 takes entry 3 and index 5 takes entry 1; the list must not be
        // empty here.
        colorMask.Sprite = totalPlayers >= Many
            ? list_colorMask[(player.playerIndex + list_colorMask.Count) % list_colorMask.Count]
            : isMe ? my_colorMask : en_colorMask;
        var skill = player.activeSkillCard;
        skillTitle.Content = skill.cardBaseExcel?.cardName ?? "";
        // Without cardBaseExcel the text is empty; if only cardLevelExcel is missing, level 1 is
        // described.
        skillWord.Content = skill.cardBaseExcel is { } card
            ? CardDescription.Of(card, inBattle: true, complicated: false, skill.cardLevelExcel?.cardLevel ?? 1, player, 1, 1, keepLinks: false)
            : "";
        showTime = GameDefinitions.Instance.CUTIN_ULTIMATE_SHOW_TIME;
        if (Animator is { } animator) animator.Speed = ClientBattleControllerBase.BattleAnimSpeed;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        AudioManager.Instance.PlaySound("UltCutIn");
    }

    protected override object Stay() => new BattleUseWaitForSec(showTime);
}
