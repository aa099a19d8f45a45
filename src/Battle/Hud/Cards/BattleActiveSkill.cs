/*
 * Runs the cooldown display of a character's active skill: a fill, a countdown and a sweeping
 * flash. The two refresh methods read the skill's state and start FillTo, which moves the fill
 * over several frames. At 1 it fires "Active", whose end calls Anim_OnSkillUsable; that hands over
 * to the pending callback and hides the card. Where no animation will run, because the button is
 * hidden, disabled or already full, the code makes that call itself.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The skill's button while it cools down: it fills turn by turn, and gives way to the skill's card when it is ready.</summary>
public class BattleActiveSkill : BattleCardBehaviourBase
{
    [Part] public Image skillImage = null!;

    /// <summary>Fills around.</summary>
    [Part] public Image skillCooldownBlock = null!;
    public Text? skillNameText;
    public SceneObject? turnCountdownObj;
    [Part] public Text turnCountdownText = null!;

    /// <summary>Sweeps along the filled part.</summary>
    public RectTransform? skillCooldownFlash;
    public SceneObject? _usableFrame;
    public List<Graphic> _graphics = [];

    /// <summary>Seconds at normal speed.</summary>
    public float skillFillTime = 0.66f;

    /// <summary>Turns per second.</summary>
    public float skillCooldownFlashSpeed = 1;
    /// <summary>
    /// Seconds for which the flash stays hidden between two sweeps.
    /// </summary>
    public float skillCooldownFlashInterval = 1;
    /// <summary>
    /// The sweep stops here even if more is filled.
    /// </summary>
    public float cooldownFlashMax = 0.95f;

    /// <summary>Called once, when the skill has become ready.</summary>
    [NotCopied] public Action? Del_OnSkillUsable;
    /// <summary>
    /// The share that is shown now, from which the next filling starts. Set it through Fill, which
    /// keeps the image equal to it.
    /// </summary>
    [NotCopied] private float currentSkillFill;
    [NotCopied] private float skillFlashTime;
    [NotCopied] private Routine? filling;

    public override ECardFromType eCardFromType => ECardFromType.SkillCard;

    private CharacterActiveSkillCardBase? Skill => player?.activeSkillCard;

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        Fill(0);
        turnCountdownText.Content = "";
        if (skillNameText != null) skillNameText.Content = card?.cardBaseExcel?.cardName ?? "";
        if (player?.characterCard is { } hero && card is not null) skillImage.Sprite = BattleActiveSkillCard.SkillIconOf(hero.cardId);
    }

    public void Init() => Fire("Cooldown");

    /// <summary>The icon stays grey while the skill cools down.</summary>
    public void SetSkillCard(bool isEnabled) => skillImage.Material = CardLooks.Tone(!isEnabled || Skill is not { IsSkillUsable: true });

    public void SetUsable(bool isUsable)
    {
        CardLooks.Show(_usableFrame, isUsable);
        SetSkillCard(isUsable);
        foreach (var graphic in _graphics) graphic.Material = CardLooks.Tone(!isUsable);
    }

    /// <summary>For spectators.</summary>
    public void RefreshCooldown()
    {
        if (Skill is not { } skill) return;
        RefreshPlace(skill);
        CardLooks.Show(container, !skill.IsSkillUsable);
        // A usable skill leaves the text alone, since its container has just been hidden.
        if (!skill.IsSkillUsable) turnCountdownText.Content = CountdownOf(skill);
        StartFilling(ShareOf(skill));
    }

    /// <param name="isCardHidden">The skill's card isn't shown in the hand.</param>
    public void RefreshCoolDown(bool isCardHidden, int nowTurn)
    {
        if (Skill is not { } skill) return;
        RefreshPlace(skill);
        // A usable skill isn't shown here, because the card must stay until the filling has ended
        // and Anim_OnSkillUsable hides it.
        if (!skill.IsSkillUsable) ShowCard();
        SetUsable(skill.IsSkillUsable);

        var countsTurns = !isCardHidden || GameDefinitions.Instance.ActiveSkill_COOL_DOWN_BY_TURN;
        // Otherwise the count comes from the battle's turn: with a CD of 3, turns 1, 2 and 3 give
        // 2, 1 and 3. A CD of 0 has to avoid the remainder, which would divide by zero.
        var turns = countsTurns || skill.CD == 0 ? skill.turnLeft : skill.CD - nowTurn % skill.CD;
        // A spent skill has a word to show even with no turns left.
        CardLooks.Show(turnCountdownObj, turns > 0 || skill.IsSpent);
        turnCountdownText.Content = CountdownOf(skill, turns);
        // With an inactive container there is no animation to wait for, so what its end would do
        // is done at once.
        if (container is { ActiveInHierarchy: true }) StartFilling(skill.IsSpent ? 0 : Share(skill.CD, turns));
        else Anim_OnSkillUsable();
    }

    /// <summary>The end of the "Active" animation calls it.</summary>
    public void Anim_OnSkillUsable()
    {
        var call = Del_OnSkillUsable;
        // Cleared before the call, so that the callback can't run twice, and one that it sets
        // itself is kept.
        Del_OnSkillUsable = null;
        call?.Invoke();
        HideCard();
    }

    public override void ResetPosition()
    {
        base.ResetPosition();
        Transform.LocalPosition = Vector3.Zero;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InitOnAwake();
    }

    /// <summary>Animations don't run while it is disabled, so complete any pending callback now.</summary>
    protected override void OnDisabled()
    {
        // Checked first, because the call also hides the card.
        if (Del_OnSkillUsable is not null) Anim_OnSkillUsable();
    }

    protected override void OnFrame()
    {
        if (card is null || skillCooldownFlash is not { } flash) return;
        // The flash time serves both as seconds and as a share of the circle. With a fill of 0.5
        // and an interval of 1, the flash is seen until 0.5, hidden until 1.5 and then starts
        // again from the top.
        if (skillFlashTime <= currentSkillFill && skillFlashTime < cooldownFlashMax)
        {
            flash.LocalEulerAngles = new(0, 0, -360 * skillFlashTime * skillCooldownFlashSpeed);
        }
        else
        {
            flash.Object.Active = false;
            if (skillFlashTime > currentSkillFill + skillCooldownFlashInterval)
            {
                skillFlashTime = 0;
                flash.LocalEulerAngles = Vector3.Zero;
                flash.Object.Active = true;
            }
        }
        skillFlashTime += Clock.FrameTime;
    }

    private void RefreshPlace(CharacterActiveSkillCardBase skill) =>
        runtimeType = skill.IsSkillUsable ? EBattleCard1Type.ActiveSkill : EBattleCard1Type.InactiveSkill;

    /// <summary>How far it has cooled down; 1 when it is ready.</summary>
    public static float ShareOf(CharacterActiveSkillCardBase skill) => skill.IsSkillUsable ? 1 : skill.IsSpent ? 0 : Share(skill.CD, skill.turnLeft);

    /// <summary>The turns until it is ready, or a word if it never will be.</summary>
    public static string CountdownOf(CharacterActiveSkillCardBase skill, int? turns = null) =>
        skill.IsSpent ? Localizer.GetLocalization("BattleCard", "SkillUsed") : $"{turns ?? skill.turnLeft}";

    /// <summary>
    /// With a cooldown of 4 and 1 turn left it gives 0.75. No cooldown counts as full, which also
    /// avoids dividing by zero.
    /// </summary>
    private static float Share(int cooldown, int turns) => cooldown == 0 ? 1 : (float)(cooldown - turns) / cooldown;

    private void StartFilling(float share)
    {
        // Two routines at once would pull the fill towards different ends.
        filling?.Stop();
        filling = StartRoutine(FillTo(share));
    }

    private IEnumerator FillTo(float share)
    {
        var speed = ClientBattleControllerBase.BattleAnimSpeed;
        // Share per second, negative when the fill has to shrink. From 0.25 to 0.75 in 0.66
        // seconds it is about 0.76, and twice that at double speed.
        var step = (share - currentSkillFill) / skillFillTime * speed;
        while (currentSkillFill != share)
        {
            var next = currentSkillFill + step * Clock.FrameTime;
            // Stops exactly at the target, on which the loop's comparison and the test for 1
            // depend.
            Fill(step > 0 ? MathF.Min(next, share) : MathF.Max(next, share));
            yield return Wait.NextFrame;
            if (currentSkillFill != 1) continue;
            if (anim != null)
            {
                anim.Speed = speed;
                // A trigger that is still waiting would start the cooldown animation after
                // "Active".
                anim.ResetTrigger("Cooldown");
            }
            Fire("Active");
            AudioManager.Instance.PlaySound("UltFlyin");
            // The callback stays pending here; the end of the animation calls it.
            yield break;
        }
        if (share == 1)
        {
            // Already full: nothing animates, but a pending callback must still be called.
            if (Del_OnSkillUsable is not null) Anim_OnSkillUsable();
            yield break;
        }
        // The fill has settled below 1, so a waiting "Active" must not announce the skill as
        // ready.
        if (anim != null) anim.ResetTrigger("Active");
        Fire("Cooldown");
        ShowCard();
    }

    private void Fill(float share) => skillCooldownBlock.FillAmount = currentSkillFill = share;
}
