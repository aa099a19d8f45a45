/*
 * Places one card of each flying class side by side, both showing the same sample player's card,
 * and steps the older one through growing, flying and fading.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Cards that only fly, with both faces.</summary>
public sealed class FlyingCardsScene : InterfaceScene
{
    private const int Missile = 2;

    protected override void BuildScreens()
    {
        var (older, newer) = (Make<BattleCardForAnimation>(), Make<BattleCardForAnimationNew>());
        older.ShowCard_LocalPos(new(-400, -200, 0));
        newer.Transform.LocalPosition = new(400, -200, 0);

        Step("fly", () =>
        {
            older.TriggerNormal();
            older.MoveTo(Canvas.Transform.Position, new Vector3(0, 0, 8), 0.33f);
        });
        // FadeOut kills running tweens first, so this step may interrupt the flight.
        Step("fade", () => older.FadeOut(static card => card.HideCard()));
    }

    /// <summary>
    /// T's name doubles as the prefab's name, so a renamed class needs a renamed prefab.
    /// </summary>
    private T Make<T>() where T : BattleCardBehaviourBase
    {
        var player = SamplePlayers.At(0);
        var widget = SceneObject.Instantiate(StaticDataGetter.LoadPrefab(typeof(T).Name)!, Canvas.Transform).GetComponent<T>()!;
        widget.SetData(player, player.GetPlayerCardByID(Missile), EBattleCard1Type.Animation);
        return widget;
    }
}
