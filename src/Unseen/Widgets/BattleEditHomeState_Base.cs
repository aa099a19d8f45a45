using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Hooks for modes of an editor that is driven from the stage. <see cref="BuildHomeLandFacilityPanel"/> keeps its own states instead.</summary>
public class BattleEditHomeState_Base : Component
{
    public virtual void OnStart() { }

    public virtual void OnClick_ExistObject(BattleDecoration_Base decoration) { }

    public virtual void OnClick_Nothing(Vector3 screenPosition) { }

    public virtual void SyncUpdate() { }
}

public class BattleEditHomeState_Display : BattleEditHomeState_Base;

public class BattleEditHomeState_EditMode : BattleEditHomeState_Base;

public class BattleEditHomeState_EditConstructionMode : BattleEditHomeState_Base;

public class BattleEditHomeState_EditTileMode : BattleEditHomeState_Base;

public class BattleEditHomeState_EditSelectedTileMode : BattleEditHomeState_Base;
