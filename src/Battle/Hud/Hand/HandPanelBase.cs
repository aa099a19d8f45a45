using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What all forms of the hand share: the layout calculator, and the cards that fly over the screen when they are played or gained.</summary>
public abstract class HandPanelBase : UIPanelBase
{
    /// <summary>Seconds for which Dicewright's ball stays over the head before it flies.</summary>
    private const float BallRests = 0.2f;

    [NotCopied] public BattleInputPanel1 Panel = null!;
    [Part] public HandCalculator handCalculator = null!;

    /// <summary>The pattern of a flying card; it carries a <see cref="MovingBattleCard"/>.</summary>
    [Part] public SceneObject battleCardForAnimationPre = null!;

    // Seconds at normal speed
    public float Card_FadeOutTime = 0.25f;
    public float Card_FlyAboveHeadTime = 0.33f;
    public float Card_AfterFlyAboveHead_Delay = 0.5f;
    public float Card_FlyToCenterOfScreenTime = 0.33f;
    public float Card_AfterFlyToCenterOfScreen_Delay = 0.7f;
    public float Card_FlyToHandTime = 0.33f;
    public float Card_AfterFlyToHand_Delay = 0.25f;
    public float Card_AfterActiveCardToCenterOfScreen_Delay = 0.7f;

    /// <summary>The share of the remaining way that Dicewright's ball flies in each frame.</summary>
    public float ballShare = 0.5f;

    /// <summary>Dicewright's skill is running. It shows its own effect, so the cards that it takes need none.</summary>
    [NotCopied] public bool DicewrightActivehasPlayerStart;

    /// <summary>Where played cards left the hand, the oldest first.</summary>
    [NotCopied] protected readonly List<Vector3> cardReleasePoints = [];

    /// <summary>Everything that is in the air.</summary>
    [NotCopied] protected readonly List<SceneObject> flying = [];

    protected PlayerBase OwnPlayer => Panel.inputExecutor!.ownPlayer;

    protected virtual float Speed => ClientBattleControllerBase.BattleAnimSpeed;

    private static Vector3 MiddleOfScreen => OverlapUIManager.Instance.myCanvas.Transform.Position;

    public void SetCardReleasePoint(Vector3 position) => cardReleasePoints.Add(position);

    /// <summary>The own card flies to the player it is meant for.</summary>
    public void UseCardAnimtion(PlayCardDA play, Action? onFinish)
    {
        var from = MiddleOfScreen;
        if (cardReleasePoints.Count > 0)
        {
            from = cardReleasePoints[0];
            cardReleasePoints.RemoveAt(0);
        }
        var isForPlayer = play.playCard.GetTargetType() is >= EBattleTargetType.AnyPlayer and <= EBattleTargetType.Self;
        var slot = ClientBattleControllerBase.Instance?.GetDisplaySlot(play.input.targetSlot.x, play.input.targetSlot.y);
        if (!isForPlayer || slot == null || !StagePlaces.TryGetOnCanvas(slot.Transform.Position, out var target)) onFinish?.Invoke();
        else Fly(UseOwnCard(MakeFlyingCard(play.playCard), from, target, onFinish), onFinish);
    }

    /// <summary>From the hero by way of the middle of the screen into the hand.</summary>
    public void GainCard(GainOneCardDA gain, BattleCharacter character, ECardGetType way, Action? onFinish)
    {
        if (gain.card is not { } card) onFinish?.Invoke();
        else Fly(way == ECardGetType.DicewrightActiveSkill ? TakeCardAsBall(card, character, onFinish) : TakeCard(card, character, onFinish), onFinish);
    }

    /// <summary>No card stays in the air when the panel goes.</summary>
    public void DropFlyingCards()
    {
        foreach (var card in flying.ToList()) Land(card);
    }

    /// <param name="seconds">At normal speed.</param>
    protected virtual object Pause(float seconds) => new BattleUseWaitForSec(seconds);

    /// <summary>Moves a played card from where it stands to its target.</summary>
    protected virtual IEnumerator Throw(MovingBattleCard card, Vector3 target)
    {
        card.MoveTo(target, Vector3.Zero, Card_FadeOutTime / Speed);
        yield return Pause(Card_FadeOutTime);
    }

    /// <summary>Shows the skill's card in the middle of the screen, where it takes no clicks for a moment.</summary>
    protected IEnumerator ShowReadySkill(BattleActiveSkillCard card, Action? onFinish, Action<bool>? setUsable = null)
    {
        card.ShowCard_GlobalPos(MiddleOfScreen);
        card.SetRaycastTarget(false);
        setUsable?.Invoke(false);
        yield return Pause(Card_AfterActiveCardToCenterOfScreen_Delay);
        card.SetRaycastTarget(true);
        setUsable?.Invoke(true);
        onFinish?.Invoke();
    }

    /// <summary>Runs a flight that calls <paramref name="onFinish"/> at its end. If it is cut short, this calls it instead.</summary>
    protected void Fly(IEnumerator flight, Action? onFinish) => StartRoutine(flight).WhenEnded(routine =>
    {
        if (routine.State != RoutineState.Done) onFinish?.Invoke();
    });

    protected void Land(SceneObject card)
    {
        flying.Remove(card);
        if (card != null) Destroy(card);
    }

    private IEnumerator UseOwnCard(MovingBattleCard card, Vector3 from, Vector3 target, Action? onFinish)
    {
        card.ShowCard_GlobalPos(from);
        yield return StartRoutine(Throw(card, target));
        if (card != null) card.FadeOut(faded => Land(faded.Object));
        onFinish?.Invoke();
    }

    private IEnumerator TakeCard(AbstractZarnCardBase gained, BattleCharacter character, Action? onFinish)
    {
        var card = MakeFlyingCard(gained);
        card.ShowCard_GlobalPos(OnScreen(character.Transform.Position));
        card.MoveTo(OnScreen(character.headPos.Position), Vector3.Zero, Card_FlyAboveHeadTime / Speed);
        yield return Pause(Card_AfterFlyAboveHead_Delay);
        card.MoveTo(MiddleOfScreen, Vector3.Zero, Card_FlyToCenterOfScreenTime / Speed);
        yield return StartRoutine(MoveIntoHand(card));
        onFinish?.Invoke();
    }

    /// <summary>A card that Dicewright takes leaves its owner as a ball of light, and unfolds in the middle of the screen.</summary>
    private IEnumerator TakeCardAsBall(AbstractZarnCardBase gained, BattleCharacter character, Action? onFinish)
    {
        var displays = DisplayerHandler.Instance;
        if (!DicewrightActivehasPlayerStart && character.playerBaseData.currentSlot is { } slot)
        {
            var hasStruck = false;
            var effect = displays.SetEffect("CardFade", new Vector2(slot.x, slot.y), onTrigger: _ => hasStruck = true);
            while (effect != null && !hasStruck) yield return null;
        }
        if (Camera.Main is { } camera && StaticDataGetter.LoadEffectObject("CardBall") is { } ball)
        {
            flying.Add(ball);
            ball.Transform.SetParent(displays.displayerParent, keepWorldPlace: false);
            ball.Transform.Position = character.headPos.Position;
            var screen = Object.World.Screen;
            var goal = camera.ScreenToWorld(new(screen.Width / 2, screen.Height / 2, camera.DistanceTo(ball.Transform.Position)));
            yield return Pause(BallRests);
            while (ball != null && Vector3.DistanceSquared(ball.Transform.Position, goal) > 0.5f)
            {
                ball.Transform.Position = Vector3.Lerp(ball.Transform.Position, goal, ballShare);
                yield return null;
            }
            Land(ball!);
        }
        var card = MakeFlyingCard(gained);
        card.ShowCard_GlobalPos(MiddleOfScreen);
        yield return StartRoutine(MoveIntoHand(card));
        onFinish?.Invoke();
    }

    private IEnumerator MoveIntoHand(MovingBattleCard card)
    {
        yield return Pause(Card_AfterFlyToCenterOfScreen_Delay);
        if (card == null) yield break;
        card.MoveTo(handCalculator.GetPosition(0), handCalculator.GetAngle(0), Card_FlyToHandTime / Speed);
        var thing = card.Object;
        yield return Pause(Card_AfterFlyToHand_Delay);
        Land(thing);
    }

    private static Vector3 OnScreen(Vector3 onStage) => StagePlaces.TryGetOnCanvas(onStage, out var place) ? place : MiddleOfScreen;

    private MovingBattleCard MakeFlyingCard(AbstractZarnCardBase card)
    {
        var widget = SceneObject.Instantiate(battleCardForAnimationPre, Panel.Transform).GetComponent<MovingBattleCard>()!;
        widget.Object.Active = true;
        widget.SetData(OwnPlayer, card, EBattleCard1Type.Animation);
        flying.Add(widget.Object);
        // Showing a card switches its hit area on, so the whole object is excluded.
        widget.Object.AddComponent<CanvasGroup>().BlocksHits = false;
        return widget;
    }
}
