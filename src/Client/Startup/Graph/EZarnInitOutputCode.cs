namespace ZarnGame.Client;

/// <summary>The outcome of a start-up or a re-check. The names are also the ids of the alerts' texts.</summary>
public enum EZarnInitOutputCode
{
    NotExecute = 0,
    Web_ExcelError = 20,
    Web_LanguageExcelError = 21,
    Web_ServerVersionError = 22,
    Web_ServerStatusError = 23,
    Web_SharedXMLHeaderError = 24,
    Web_SharedXMLError = 25,
    Web_MetaFileError = 27,
    LocalDataError = 30,
    NeedUpdateClient = 40,
    Status_IsMaintain = 50,
    Status_IsNoData = 51,
    LoadAssetBundleFail = 61,
    Done = 1000,
}
