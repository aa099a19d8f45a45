/*
 * Fills a row from a member's fight record and answers its clicks. SetData keeps the record and
 * looks its member up in the player's union; SetMaterial and both click methods read the kept
 * record, so SetData has to come first. Deck and replay are fetched only on a click.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A member's boss fight, with the ingredients that it has earned.</summary>
public class SingleGuildMemberReplayPre_ShoppingEvent : SingleGuildMemberReplayPre_Base
{
    [Part] public GuildEvent_SingleMaterialItem materialItem = null!;
    [Part] public SceneObject deckButton = null!;
    [Part] public SceneObject replayButton = null!;

    [NotCopied] private UnionShoppingActMemberRecordDBEntity recordDB = null!;

    /// <summary>The row of somebody who has left the union hides itself.</summary>
    public void SetData(UnionShoppingActMemberRecordDBEntity record)
    {
        recordDB = record;
        var member = Player.playerUnion?.unionMembers.GetValueOrDefault(record.MemberKey)?.memberTinyData;
        Object.Active = member is not null;
        if (member is null) return;
        var isMe = record.MemberKey == Player.playerDBEntity!.PlayerKey;
        SetIsMe(isMe);
        playerName.Content = member.playerName;
        // The player's own portrait comes from their own data, not from the union's member entry.
        portrait.ShowPortrait(isMe ? Player.GetSmallData().tinyData!.portraitID : member.portraitID);
        SetTimeText(record.recordTime);
        unionTitle.Content = ActivityViews.TitleOf(Player.playerUnion!.unionMembers[record.MemberKey]);
        // A negative brKey stands for no battle to look at, so both buttons go.
        deckButton.Active = replayButton.Active = record.brKey >= 0;
        SetMaterial();
    }

    public override void OnClickViewDeck()
    {
        var member = UnionUIHelper.Instance.GetUnionMemberData(recordDB.MemberKey)?.memberTinyData;
        new GetSingleBattleRecordDeckRequestAndResponseHandler(recordDB.brPlayerKey, response =>
        {
            // An answer without cards opens no popup.
            if (response.cards is { Count: > 0 } cards && Screens.PopupDirectly<SingleBattle_DeckInfoPopup>() is { } popup)
                popup.SetDataForUnionBossFight(member, cards);
        }).Send();
    }

    public override void OnClickReplay() =>
        new GetReplayDetailRequestAndResponseHandler(recordDB.brKey, unionReplayData: new(recordDB.Key, Player.unionShoppingActivity?.ActivityKey ?? 0)).Send();

    private void SetMaterial()
    {
        // The way leads from the record's stage to the boss fight's ingredient type, and from
        // there to its place in the activity's component list. That place also picks the earned
        // count from the record, so both have to keep the same order. If no ingredient matches,
        // FindIndex gives -1 and the item is hidden.
        var stage = Player.unionShoppingActivity?.stagesInThisActivity.Find(stage => stage.Key == recordDB.StageKey);
        var type = UnionBossFightExcelManager.Instance.GetDataByID(stage?.stageExcelID ?? "")?.ingredientType;
        var ingredients = ShoppingActComponentExcelManager.Instance.GetComponentList(recordDB.shoppingActivityTargetId);
        var place = ingredients.FindIndex(row => row.ingredientType == type);
        materialItem.Object.Active = place >= 0;
        if (place >= 0) materialItem.SetData(ingredients[place], recordDB.GetComponentCount(place));
    }
}
