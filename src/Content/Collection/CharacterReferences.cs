/*
 * Checks that character levels, characters, their models, profile photos and level frames name
 * existing rows and sprites, and that every character has a default model. Each table is checked
 * by its own call of Each, and none relies on another having run.
 */
namespace ZarnGame.Content;

internal sealed class CharacterReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<CharCardLevelExcelEntity>(level =>
        {
            check.Row<BaseCardExcelEntity>(level.charCardId);
            check.Row<CardLevelExcelEntity>($"{level.ActiveSkillID}_{level.ActiveSkillLv}");
            check.Row<CardLevelExcelEntity>($"{level.PassiveSkillID}_{level.PassiveSkillLv}");
            check.Row<RewardContentExcelEntity>(level.rewardContentID);
        });
        check.Each<CharCardExtendExcelEntity>(character =>
        {
            check.Row<BaseCardExcelEntity>(character.id);
            check.Sprite("Sprite/Skills/Active/", character.activeSkillIconName);
            check.Sprite("Sprite/Skills/Passive/", character.passiveSkillIconName);
            check.Sprite("Sprite/PortraitForCharCard/", $"{character.portraitName}01");
            // Value compares one text, so card ID and default flag are joined into it. Character 7
            // looks for "7, IsDefaultModel True"; a model of 7 that is not the default gives False
            // and does not match. Formatting true, instead of writing it out, keeps the spelling
            // equal on both sides.
            check.Value<CharacterModelExcelEntity>(
                static model => $"{model.charCardID}, IsDefaultModel {model.IsDefaultModel}", $"{character.id}, IsDefaultModel {true}");
        });
        check.Each<CharacterModelExcelEntity>(model =>
        {
            check.Row<CharCardExtendExcelEntity>(model.charCardID);
            check.Sprite("Sprite/roleToken/", model.smallTokenImageName);
            check.Sprite(CardReferences.Pictures, model.wholeCharImageName);
            check.Sprite("Sprite/VsChar/", model.vsIconName);
        });
        check.Each<ProfilePhotoExcelEntity>(photo =>
        {
            check.Sprite("Sprite/PortraitForPlayerProfile/", photo.ImageFileName);
            check.Sprite("Sprite/PortraitForSizeM/", photo.MImageFileName);
        });
        check.Each<CardLevelDecorateExcelEntity>(level => check.Sprite("Sprite/CardBarFrame/", level.cardBarFrame));
    }
}
