namespace Core;

/// <summary>Colours parts of a text by their meaning.</summary>
public static class Wuxe
{
    public static string cas(string s) => throw new NotImplementedException();
    public static string csw(string s) => throw new NotImplementedException();
    public static string csg(string s) => throw new NotImplementedException();
    public static string csa(string s) => throw new NotImplementedException();
    public static string cst(string s) => throw new NotImplementedException();
    public static string csl(string s) => throw new NotImplementedException();
    public static string csm(string s) => throw new NotImplementedException();
    public static string csr(string s) => throw new NotImplementedException();
    public static string csri(string s) => throw new NotImplementedException();
    public static string csart(string s) => throw new NotImplementedException();
    public static string csToken(string s) => throw new NotImplementedException();
    public static string csScrap(string s) => throw new NotImplementedException();
    public static string csGem(string s) => throw new NotImplementedException();
    public static string csdb(string s) => throw new NotImplementedException();
    public static string cdu(string s) => throw new NotImplementedException();
    public static string cds(string s) => throw new NotImplementedException();
    public static string cau(string s) => throw new NotImplementedException();
    public static string cdRest(string s) => throw new NotImplementedException();
    public static string cdRestCapped(string s) => throw new NotImplementedException();
    public static string cs(string s, string hexCode) => throw new NotImplementedException();
    public static string SizeText(string s, int size) => throw new NotImplementedException();
    public static float LinearEquationFloat(float a, float b, float c) => a * b + c;
    public static double LinearEquationDouble(double a, double b, double c) => a * b + c;
    public static int LinearEquationInteger(int a, int b, int c) => a * b + c;
    public static float RoundNumber(float number, float roundAmount) => throw new NotImplementedException();
    public static double RoundNumber(double number, double roundAmount) => throw new NotImplementedException();
    public static string GetRoundedFloatString(float number, float roundAmount) => throw new NotImplementedException();
    public static string GetRoundedDoubleString(double number, double roundAmount) => throw new NotImplementedException();
    public static string LinearEquationFloatToRoundedString(float a, float b, float c, float roundness) => throw new NotImplementedException();
    public static string LinearEquationDoubleToRoundedString(double a, double b, double c, float roundness) => throw new NotImplementedException();
    public static string GetCooldownText(float cd, float cd_dec) => throw new NotImplementedException();
}
