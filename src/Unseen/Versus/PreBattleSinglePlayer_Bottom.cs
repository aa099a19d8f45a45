/*
 * Rolls a player's life upwards in stages that the animator paces. Init stores the amounts and the
 * callback, and StartFade begins the first pop. When animator states end, their hooks call back:
 * CallBackFirstPopFinish either triggers the growth stage or finishes, CallBackShowGrowthFinish
 * starts the second pop, and GrowthPopFinish invokes the callback. The triggers, clips and hooks
 * in the template must therefore match this class, or the chain stops.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A player's block for a versus screen whose life grows in two pops: by the deck, then by card growth. No screen uses it.</summary>
[NeedsRect]
public class PreBattleSinglePlayer_Bottom : Component
{
    [Part] public Text nameText = null!;
    [Part] public Text accountLv = null!;
    [Part] public LocalizationWithParam lvText = null!;
    [Part] public UI_ScrollingNumber healthText = null!;
    [Part] public LocalizationWithParam addionalHPText = null!;
    [Part] public LocalizationWithParam addionalHPByGrowthText = null!;
    [Part] public LocalizationWithParam addionalAttackByGrowthText = null!;
    public Text? growthText;

    [NotCopied] private LifeSources life;
    [NotCopied] private Action? finishCallBack;

    private Animator anim => GetComponent<Animator>()!;

    public void Init(BattleCharacter character, Action onFinish)
    {
        var player = character.playerBaseData;
        life = LifeSources.Of(player);
        finishCallBack = onFinish;
        nameText.Content = Text.Escape(player.info.playerAccountName);
        accountLv.Content = $"{player.info.playerAccountLevel}";
        lvText.Init($"{player.characterCard.cardLevel}");
        healthText.SetNumberForce(life.Hero);
        addionalHPText.Init($"{life.Deck}");
        addionalHPByGrowthText.Init($"{life.Growth}");
        addionalAttackByGrowthText.Init(LifeSources.Percent(player.info.CardAndCharGrowthRatio));
        // Shows the growth on top of the full value: a ratio of 15 is passed on as 115. Templates
        // may leave this text out.
        if (growthText != null) growthText.Content = LifeSources.Percent(player.info.CardAndCharGrowthRatio + 100);
    }

    /// <summary>
    /// A hero's life of 1000 with 200 from the deck rolls from 1000 to 1200.
    /// </summary>
    public void StartFade() => Pop("FirstStagePop", "PreBattleBottom_PopAdditionalCard", life.Hero + life.Deck);

    public void CallBackFirstPopFinish()
    {
        // Without a running battle the pattern fails on null, so the growth stage is skipped and
        // the callback comes right away.
        if (ClientBattleControllerBase.Instance is { IsUseGrowthValue: true }) anim.SetTrigger("StartFade");
        else GrowthPopFinish();
    }

    /// <summary>
    /// Called when the state before it ends; it begins the growth pop and does not finish the
    /// block.
    /// </summary>
    public void CallBackShowGrowthFinish() => Pop("GrowthPop", "PreBattleBottom_GrowthValuePop", life.Total);

    public void GrowthPopFinish() => finishCallBack?.Invoke();

    /// <summary>The life rolls for as long as the clip plays.</summary>
    private void Pop(string trigger, string clipName, int target)
    {
        // First throws if the animator has no clip of this name, so a clip can't be renamed in the
        // template alone.
        healthText.SetAnimationTime(anim.Clips.First(clip => clip.Name == clipName).Length, 0);
        healthText.SetNumber(target);
        anim.SetTrigger(trigger);
    }
}
