using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// What has happened in the battle, one row for each thing. A new row pushes the older ones up, and each goes after a
/// while.
/// </summary>
public class NewCutInPanel : CharacterCutIn
{
    private const float SecondsInPool = 2;

    [Part] public ObjectPool ObjectPooler = null!;
    [Part] public SceneObject cutInGridObject = null!;

    /// <summary>The rows that are shown, the oldest first.</summary>
    [NotCopied] public readonly List<SingleCutInObject> cutInList = [];

    [NotCopied] private Sprite? leftIcon;
    [NotCopied] private Sprite? rightIcon;

    public override bool isImportantDurringBattle => true;

    /// <summary>Empty, for a new battle.</summary>
    public override void Initial(BattleCharacter me, BattleCharacter? caster)
    {
        base.Initial(me, caster);
        ObjectPooler.SetAllObjectsInactive();
        ObjectPooler.DestroyAllObject();
        cutInList.Clear();
    }

    /// <summary>What has no words in the table is left out.</summary>
    /// <param name="isPlayerAddressed">This device's player is "you"; without that, everybody is named.</param>
    public void AddCutIn(bool isPlayerAddressed, CutInDA da, BattleCharacter caster, BattleCharacter? receiver)
    {
        var isEnemyWonder = da.cutInType == ECutInType.Wonder && TeamOf(receiver) != TeamOf(caster);
        var isCaster = TeamOf(caster) == TeamOf(me);
        var isYou = isPlayerAddressed && caster == me;
        // A reminder for the player says "you", as the other rows do; the enemy's row has the name.
        var namesCaster = da.cutInType == ECutInType.Reminder && !isYou;
        var side = isEnemyWonder || namesCaster ? ECutInDisplayType.Enemy : ECutInDisplayType.Ally;
        if (FindRow(da, isCaster, side) is not { } row) return;

        var (acting, affected) = (caster.playerBaseData, receiver == null ? null : receiver.playerBaseData);
        CutInData words = new(da.cutInType, side, da.dataId, da.level, row.cutInContent) { Escape = Text.Escape };
        if (da.cutInType == ECutInType.Reminder)
        {
            words.name = Text.Escape(acting.info.playerAccountName);
            words.paramList = [da.param];
        }
        Log.Info($"type={words.type} dataId={words.dataId}, name={words.name}");
        var text = words.GetReplacedContent(
            acting.info.playerAccountName, affected?.info.playerAccountName, isYou, isPlayerAddressed && receiver == me);

        leftIcon = IconOf(row.leftIconName);
        rightIcon = IconOf(row.rightIconName);
        Add(text, da.cutInType, isCaster);

        Sprite? IconOf(string iconName) => GetIconSprite(
            iconName, da.cutInType, acting.characterCard.cardId, acting.info.charModelID,
            affected?.characterCard.cardId ?? GameDefinitions.Instance.TUTORIAL_REWARD_CHAR2_ID, affected?.info.charModelID ?? "", words.iconName, isCaster);
    }

    /// <summary>Says nothing twice while it can still be read.</summary>
    public void AddText(string text)
    {
        if (cutInList.Exists(row => row.contentText.Content == text)) return;
        leftIcon = rightIcon = null;
        Add(text, ECutInType.Reminder, isCaster: true);
    }

    /// <param name="iconName">Who or what is shown: {caster}, {receiver}, {name} for what acted, or a picture's own name.</param>
    public Sprite? GetIconSprite(
        string iconName, ECutInType type, int casterCharCardID, string casterModelName, int receiverCharCardID, string receiverModelName,
        string dataIconName, bool isCaster)
    {
        switch (iconName)
        {
            case "{caster}":
                return StaticDataGetter.LoadRoleToken(casterCharCardID, casterModelName);
            case "{receiver}" or "{owner}":
                return StaticDataGetter.LoadRoleToken(receiverCharCardID, receiverModelName);
            case "{none}":
                return null;
        }
        var name = iconName.Replace("{name}", dataIconName);
        return type switch
        {
            _ when name == "" => null,
            ECutInType.Wonder => StaticDataGetter.LoadWonderIcon(name),
            ECutInType.Ultimate => StaticDataGetter.LoadActiveSkillIcon(name),
            ECutInType.Card or ECutInType.Reaction or ECutInType.God => StaticDataGetter.LoadUICardSprite(name),
            ECutInType.SecretCard when isCaster || IsReplay => StaticDataGetter.LoadUICardSprite(name),
            ECutInType.SecretCard => StaticDataGetter.LoadBuffIcon(name),
            _ => null,
        };
    }

    /// <summary>The row has begun to close; when it is gone its object is used again.</summary>
    public void SingleCutInObjectDestroy(SingleCutInObject row)
    {
        cutInList.Remove(row);
        ObjectPooler.DestroyObject(row.Object, SecondsInPool);
    }

    private static bool IsReplay => ClientBattleControllerBase.Instance is { } controller && controller.GetMapConnectionType() == EBattleConnectionType.Replay;

    private static int? TeamOf(BattleCharacter? character) => character == null ? null : character.playerBaseData.info.belongRace;

    private static CutInExcelEntity? FindRow(CutInDA da, bool isCaster, ECutInDisplayType side)
    {
        var settings = GameDefinitions.Instance;
        var general = !settings.USE_GENERAL_CUTIN ? null : da.cutInType switch
        {
            ECutInType.Wonder or ECutInType.Reaction or ECutInType.God => settings.CUTIN_DATAID_GENERALTRIGGER,
            ECutInType.Ultimate or ECutInType.Card => settings.CUTIN_DATAID_GENERALUSE,
            ECutInType.SecretCard => isCaster || IsReplay ? settings.CUTIN_DATAID_GENERALUSE : settings.CUTIN_DATAID_GENERALUSESECRET,
            _ => null,
        };
        return general is null
            ? CutInExcelManager.Instance.GetDataByDataId(da.dataId, side)
            : CutInExcelManager.Instance.GetDataByDataId(general, ECutInDisplayType.Ally);
    }

    private void Add(string text, ECutInType type, bool isCaster)
    {
        // It may be on its way out since the last battle.
        EndRunningHide();
        if (container != null) container.Active = true;
        var row = ObjectPooler.GetObject<SingleCutInObject>();
        row.Transform.SetParent(cutInGridObject.Transform, keepWorldPlace: false);
        row.Transform.SetAsLastSibling();
        row.Object.Active = true;
        if (GameDefinitions.Instance.IS_VUNDO_VERSION_CUTIN) row.SetContent(text, leftIcon, type, isCaster, this);
        else row.SetContent(text, leftIcon, rightIcon, this);
        row.Show(GameDefinitions.Instance.CUTIN_SHOW_TIME);
        foreach (var older in cutInList) older.MoveUp();
        cutInList.Add(row);
    }
}

/// <summary>The variant for those who play rather than watch.</summary>
public class Multi_NewCutInPanel : NewCutInPanel;
