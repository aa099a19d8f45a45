/*
 * Holds the parts of the battle scene's template and hands them to a controller in one call. The
 * controller gets references to the same objects, so what it moves or hides is the scene itself.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The places of a battle's scene, as its template has them.</summary>
public class BattleControllerPrefabSetting : Component
{
    [Part] public SceneObject container = null!;
    [Part] public Transform transMapSlots = null!;
    [Part] public Transform transQuibSlotMark = null!;
    [Part] public Transform transPlayers = null!;
    [Part] public Transform transNPC = null!;
    [Part] public Transform transSundry = null!;
    [Part] public Transform transCamera = null!;
    [Part] public BattlePrefab_Plane transBattlePlane = null!;
    [Part] public BattlePrefab_Background transBackground = null!;
    [Part] public BattlePrefab_CustomDecoration transCustomDeco = null!;

    /// <summary>
    /// Call this before the controller uses any of these places. A new place needs a field here,
    /// one in the controller and a line below, or the controller's stays unset.
    /// </summary>
    public void CopyToBattleController(ClientBattleControllerBase controller)
    {
        controller.container = container;
        controller.transMapSlots = transMapSlots;
        controller.transQuibSlotMark = transQuibSlotMark;
        controller.transPlayers = transPlayers;
        controller.transNPC = transNPC;
        controller.transSundry = transSundry;
        controller.transCamera = transCamera;
        controller.transBattlePlane = transBattlePlane;
        controller.transBackground = transBackground;
        controller.transCustomDeco = transCustomDeco;
    }
}
