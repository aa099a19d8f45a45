using Engine;

namespace ZarnGame.Battle;

// Where the battle stands in the scene; copied from the battle's template.
public partial class ClientBattleControllerBase
{
    public SceneObject container = null!;
    /// <summary>Parents of what their names say.</summary>
    public Transform transMapSlots = null!;
    public Transform transQuibSlotMark = null!;
    public Transform transPlayers = null!;
    public Transform transNPC = null!;
    public Transform transSundry = null!;
    public Transform transCamera = null!;
    /// <summary>The island under the board.</summary>
    public BattlePrefab_Plane transBattlePlane = null!;
    public BattlePrefab_Background transBackground = null!;
    public BattlePrefab_CustomDecoration transCustomDeco = null!;

    /// <summary>The board is shown from the other side, so that this device's player starts near.</summary>
    protected bool m_IS_MIRROR_MODE;

    public bool IS_MIRROR_MODE => m_IS_MIRROR_MODE;
}
