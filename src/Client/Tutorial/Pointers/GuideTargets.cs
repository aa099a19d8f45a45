using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Finds what a <see cref="Tutorial_Guide"/> points at. In a battle that is <c>Dice</c>, <c>Card:id</c>, <c>SlotCard</c>, <c>Skill</c>, <c>Self</c>,
/// <c>Rival</c>, <c>Wonder</c> or <c>Confirm</c>, which uses the chosen card, and for a scripted battle's forced step <c>StepCard</c> or <c>StepSlot</c>.
/// Any other word names an object of the top screen; of several, separated by "|", the first that is shown counts. <see cref="Screen"/> is all of it.
/// </summary>
internal static class GuideTargets
{
    public const string Screen = "Screen";

    /// <summary>Half the width of a slot, from corner to corner, in units of the board.</summary>
    private const float SlotRadius = 6.6f;

    /// <returns>Two opposite corners in screen pixels; <c>null</c> if the target isn't shown.</returns>
    public static (Vector2 Min, Vector2 Max)? Find(string target) => (target, ClientBattleControllerBase.Instance) switch
    {
        (Screen, _) => Screens.currentPopup != null || Screens.currentPanel != null ? (Vector2.Zero, World.Current.Screen.Size) : null,
        ("Self" or "Rival", { } battle) => Figure(battle, isSelf: target == "Self"),
        ("StepSlot", not null) => StepSlot(),
        _ => Around(Part(target)),
    };

    /// <summary>The part of the interface that is the target, or belongs to a figure; <c>null</c> if there is none or it isn't shown.</summary>
    public static Component? Part(string target)
    {
        if (ClientBattleControllerBase.Instance is not { } battle || battle.GetInputPanel() is not { } panel) return Named(target);
        var hand = panel.handPanelV3;
        return target.Split(':') switch
        {
            ["Dice"] => panel.bottomArea.diceArea,
            ["Card", var id] => Shown(hand.currentHandCards.Values.FirstOrDefault(widget => $"{widget.card?.cardBaseExcel?.id}" == id)),
            ["SlotCard"] => Shown(hand.slotDeckHandCard.slotDeckTopCard),
            ["Skill"] => hand.activeSkillCard,
            ["Self" or "Rival"] => DisplayerHandler.Instance.LifeBarOf(IndexOf(battle, isSelf: target == "Self")),
            ["StepCard"] => Shown(hand.Object.GetComponentsInChildren<BattleCardBehaviourBase>().FirstOrDefault(TutorialActionState.CardValid)),
            ["Wonder"] => Wonder(battle),
            ["Confirm"] => Confirm(),
            _ => Named(target),
        };
    }

    /// <summary>The player's and the rival's figure on the board, as corners like a target's.</summary>
    public static IEnumerable<(Vector2 Min, Vector2 Max)> Figures() => ClientBattleControllerBase.Instance is { } battle
        ? new[] { Figure(battle, isSelf: true), Figure(battle, isSelf: false) }.OfType<(Vector2, Vector2)>()
        : [];

    private static RectTransform? Named(string names)
    {
        var screens = Screens;
        UIBase? top = screens.currentPopup != null ? screens.currentPopup : screens.currentPanel;
        if (top == null || names == "") return null;
        var shown = top.Object.GetComponentsInChildren<RectTransform>();
        return names.Split('|').SelectMany(name => shown.Where(part => part.Name == name)).FirstOrDefault();
    }

    /// <summary>The missile base if the player can pay for a wonder, otherwise the way out of the question.</summary>
    private static Component? Wonder(ClientBattleControllerBase battle)
    {
        if (Screens.currentPopup is not BattleWonderBuildPanel popup) return null;
        var canPay = battle.GetSelfPlayerBase()?.currentMana >= GameDefinitions.Instance.BATTLE_WONDER_NEW_COST;
        var offer = popup.Object.GetComponentsInChildren<BattleWonderBuildButton>().FirstOrDefault(static offer => offer.wonderType == EWonderType.MissileBase);
        return canPay && offer != null && offer.Object.ActiveInHierarchy ? offer : Named("btnNo|btnStay");
    }

    /// <summary>The question about a card lies over the screens and isn't one of them.</summary>
    private static RectTransform? Confirm() => !UITransformReference.TryGetTransform(UITransformReference.PopupCanvas, out var canvas) ? null
        : canvas.Object.GetComponentsInChildren<RectTransform>().FirstOrDefault(static part => part.Name == "btnUse");

    private static (Vector2, Vector2)? StepSlot()
    {
        if (ClientTutorialFakeBattleController.SpecificInstance is not { CurrentForceAction: { } step } battle || Camera.Main is not { } camera) return null;
        var place = battle.PlaceOf(step);
        return battle.GetDisplaySlot(place.x, place.y) is { } slot ? Bounds([slot.Transform.Position], camera) : null;
    }

    private static (Vector2, Vector2)? Figure(ClientBattleControllerBase battle, bool isSelf)
    {
        if (battle.GetCharacter(IndexOf(battle, isSelf)) is not { } figure || Camera.Main is not { } camera) return null;
        var (feet, right, up) = (figure.Transform.Position, camera.Transform.Right * SlotRadius, camera.Transform.Up * SlotRadius / 2);
        return Bounds([feet - right - up, feet + right, figure.headPos.Position], camera);
    }

    private static int IndexOf(ClientBattleControllerBase battle, bool isSelf) =>
        battle.runtimeModel.players.FindIndex(player => battle.IsSelf(player.playerIndex) == isSelf);

    /// <summary>A card grows under the pointer.</summary>
    private static Component? Shown(BattleCardBehaviourBase? card) => card is NextGenerationBattleCard { hoverRoot: { } shown } ? shown : card;

    public static (Vector2 Min, Vector2 Max)? Around(Component? part)
    {
        if (part == null || !part.Object.ActiveInHierarchy) return null;
        var corners = new Vector3[4];
        part.Object.Rect.GetWorldCorners(corners);
        return Bounds(corners, Screens.myCanvas.Camera);
    }

    private static (Vector2, Vector2) Bounds(IEnumerable<Vector3> places, Camera? camera)
    {
        var points = places.Select(place => ScreenPoints.FromWorld(place, camera)).ToList();

        // The cards of the hand reach below the screen.
        return (Vector2.Max(points.Aggregate(Vector2.Min), Vector2.Zero), points.Aggregate(Vector2.Max));
    }
}
